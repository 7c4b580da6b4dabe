import { noticePage } from './noticePage'

test('a paper keeps its blanks and its markup, and its title is only text', () => {
  const page = noticePage({
    infoTitle: 'A<script>1</script>',
    infoPublDate: '2030-05-01 00:00:00',
    content: '代码   900100\n收益 <5%\n<table class="a b"><tr></tr></table>',
  })
  expect(page).toContain('代码&nbsp;&nbsp;&nbsp;900100\n收益&nbsp;<5%\n<table class="a b">')
  expect(page).toContain('>2030-05-01</div>')
  expect(page).not.toContain('<script>')
})
