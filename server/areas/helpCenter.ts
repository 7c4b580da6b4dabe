/*
 * Lists help columns and their texts, and serves single texts to the web pages. Help texts are
 * open to anyone, while reminders are looked up among those of the calling advisor.
 */
import { type Area, anyone, ok, page } from '../area'
import { dynamicsText, helpColumns, helpTexts, hotTexts } from '../data/helpTexts'
import { remindersOf } from '../data/reminders'

export const area: Area = {
  rest: {
    '/api/vedeziRovoziv/levelTwoList': (call) =>
      ok(
        page(
          call,
          helpColumns.map(({ code, name }) => ({ SUB_COL_CODE: code, SUB_COL_NAME: name })),
        ),
      ),
    '/api/vedeziRovoziv/levelThreeList': (call) => {
      // Filters before paging, so the total counts this column only.
      const { total, rows } = page(
        call,
        helpTexts.filter(({ column }) => column === call.params.KEY),
      )
      // Ids leave as numbers but are compared as text when a text is opened. They must therefore
      // have no leading zeros: "012" would come back as "12".
      return ok({ total, rows: rows.map(({ id, title }) => ({ NEWS_ID: Number(id), NEWS_TITLE: title })) })
    },
    '/wd/WdNotice/hotNewsList': () => ok({ rows: hotTexts.map(({ id, title }) => ({ news_id: Number(id), title })) }),
  },
  paths: {
    /** The texts of the company's web pages about questions and reminders. */
    '/wechat/texts/help/:id': anyone(({ params }) => {
      // An unknown id gets the text about dynamics instead of a refusal.
      const { title, answer } = helpTexts.find(({ id }) => id === params.id) ?? dynamicsText
      return { title, text: answer }
    }),
    '/wechat/texts/reminder/:id': ({ advisor, params }) => {
      // An unknown reminder leaves both fields undefined.
      const reminder = remindersOf(advisor).find(({ id }) => id === params.id)
      return { title: reminder?.title, text: reminder?.content }
    },
  },
}
