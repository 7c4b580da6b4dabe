/** A new element: `h('p', { className: 'figure' }, '12', h('small', {}, '元'))`. */
export function h(name, properties = {}, ...children) {
  const element = Object.assign(document.createElement(name), properties)
  element.append(...children)
  return element
}

export const card = (title, ...children) => h('section', {}, ...(title ? [h('h2', {}, title)] : []), ...children)

export const facts = (rows) => h('dl', {}, ...rows.flatMap(([name, value]) => [h('dt', {}, name), h('dd', {}, value)]))

export const header = (title, subtitle) => h('header', {}, h('h1', {}, title), h('p', {}, subtitle))

/** A button. The small text is the name of the function that it calls. */
export const action = (label, name, onclick) => h('button', { onclick }, label, h('small', {}, name))

export const picture = (title, tone) =>
  `/pictures/drawn.svg?${new URLSearchParams({ title, tone, width: 700, height: 280 })}`
