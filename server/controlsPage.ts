/*
 * Renders the development page: for each group its notes, sorted under the files they belong to,
 * and then a form for each control of the table that it is given. The initial values in a
 * control's `fields` decide which inputs its form gets. In the browser, one script listens for the
 * submit of all the forms, builds a JSON object from the named inputs, posts it to the form's
 * action and shows the answer in the form's `output`. Names, types and tags in the markup
 * therefore have to agree with what the script looks up.
 */
import { html, raw } from 'hono/html'
import { notes, GROUPS, type Note, type Group } from './notes'

/** What a field holds at first, which also tells its kind. A list is a choice among its texts. */
type Field = string | number | boolean | string[]

/**
 * `Order` is what `run` receives, parsed from the posted JSON and not checked against this type,
 * so `run` has to check what it relies on. A key of `Order` that is missing from `fields` gets no
 * input, but a test that posts its own JSON can still send it.
 */
export interface Control<Order = Record<string, unknown>> {
  group: Group
  title: string
  hint?: string
  fields: { [Name in keyof Order]?: Field }
  /** A text that it returns is shown below the form, as is that of a `Refusal`. */
  run(order: Order): unknown
}

/**
 * The kind follows from the initial value: 2000 gives a number input, false an unticked checkbox,
 * ['approved', 'refused'] a select that starts at "approved", and a string or nothing a text
 * input.
 */
function input(name: string, field: Field = '') {
  if (Array.isArray(field))
    return html`<select name="${name}">
      ${field.map((choice) => html`<option value="${choice}">${choice}</option>`)}
    </select>`
  // For false the template prints nothing. The attribute has to be absent then, since its mere
  // presence ticks the box.
  if (typeof field === 'boolean') return html`<input name="${name}" type="checkbox" ${field && 'checked'} />`
  // Without step="any" the browser would hold back a form with a fraction such as 0.5 in a field
  // that starts at 0.
  return html`<input
    name="${name}"
    type="${typeof field === 'number' ? 'number' : 'text'}"
    step="any"
    value="${field}"
  />`
}

/**
 * The button has no name, so the script, which collects whatever has one, leaves it out of the
 * order.
 */
const form = ([name, { title, hint, fields }]: [string, Control]) =>
  html`<form action="/test/${name}" aria-label="${title}">
    <h3>${title}</h3>
    <p><code>/test/${name}</code> ${hint}</p>
    ${Object.entries(fields).map(([key, field]) => html`<label>${key} ${input(key, field)}</label>`)}
    <footer><button>Send</button><output></output></footer>
  </form>`

/**
 * The div keeps a term and its text together when the list is broken into columns.
 */
const told = ({ about, text }: Note) =>
  html`<div>
    <dt>${about}</dt>
    <dd>${text}</dd>
  </div>`

/**
 * The id is the target of the group's link in the navigation, so both have to use the same text.
 */
function section(group: Group, table: [string, Control][]) {
  const own = notes.filter((note) => note.group === group)
  // The set leaves one heading per file, however many notes share it. An empty name sorts first,
  // and its notes stand without a heading.
  const files = [...new Set(own.map(({ file }) => file))].sort()
  return html`<section id="${group}">
    <h2>${group}</h2>
    ${files.map(
      (file) =>
        html`${file && html`<h3>${file}</h3>`}
          <dl>${own.filter((note) => note.file === file).map(told)}</dl>`,
    )}
    <div>${table.filter(([, control]) => control.group === group).map(form)}</div>
  </section>`
}

/**
 * Goes into the page through `raw`: escaped, the ">" in "section > div" would reach the browser as
 * "&gt;" and spoil that rule. The scroll margin keeps a section's heading from ending up under the
 * sticky navigation.
 */
const STYLE = `
  body { max-width: 1100px; margin: auto; padding: 16px; font: 15px/1.4 system-ui; color: #222; background: #f4f4f6 }
  nav { position: sticky; top: 0; display: flex; flex-wrap: wrap; gap: 4px 16px; padding: 12px 0; background: #f4f4f6 }
  section { scroll-margin-top: 130px; margin-top: 24px }
  a { display: inline-block }
  h2::first-letter, a::first-letter { text-transform: uppercase }
  dl, section > div { columns: 330px }
  dl { margin: 8px 0 16px; padding: 16px; border-radius: 10px; background: white }
  dl div { break-inside: avoid; margin-bottom: 4px }
  dt, dd { display: inline; margin: 0 }
  dt { font-weight: 600 }
  form { break-inside: avoid; margin-bottom: 16px; padding: 16px; border-radius: 10px; background: white }
  h3 { margin: 0; font-size: 17px }
  form p { margin: 4px 0 12px; font-size: 13px; color: #666 }
  label, footer { display: grid; grid-template-columns: 120px minmax(0, 1fr); gap: 12px; align-items: center; margin-top: 8px }
  input, select, button { padding: 6px 8px; border: 1px solid #ccc; border-radius: 6px; font: inherit }
  [type=checkbox] { justify-self: start }
  button { border: 0; color: white; background: #222; cursor: pointer }
  label, output { overflow-wrap: anywhere }`

// An emptied number is left out of the order.
const SCRIPT = `
  const valueOf = ({ type, checked, value }) =>
    type === 'checkbox' ? checked : type !== 'number' ? value : value ? Number(value) : undefined
  addEventListener('submit', async (event) => {
    event.preventDefault()
    const form = event.target
    const output = form.querySelector('output')
    const order = Object.fromEntries([...form.querySelectorAll('[name]')].map((field) => [field.name, valueOf(field)]))
    output.textContent = '…'
    const answer = await fetch(form.getAttribute('action'), { method: 'POST', body: JSON.stringify(order) }).catch(() => null)
    output.style.color = answer?.ok ? 'green' : 'firebrick'
    output.textContent = answer ? (await answer.text()) || 'Done' : 'The server is not running'
  })`

/** The development page. `html` escapes every text that goes into it. */
export const controlsPage = (table: Map<string, Control>) =>
  html`<!doctype html>
    <html lang="en">
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width" />
      <title>Controls of the local server</title>
      <style>
        ${raw(STYLE)}
      </style>
      <h1>The local server</h1>
      What stands in the town at the start, and the controls that change it. Keep the app open in another window.
      <a href="/test/requests">What it has asked</a>
      <nav>${GROUPS.map((group) => html`<a href="#${group}">${group}</a>`)}</nav>
      ${GROUPS.map((group) => section(group, [...table]))}
      <script>
        ${raw(SCRIPT)}
      </script>
    </html>`
