import { richTextPage } from './page'

test.each([
  [
    `<p style='font-family: "Song"; color: red'>it's</p>`,
    `<p style="font-family: Song; color: red;max-width:100%;">it's</p>`,
  ],
  [`<p STYLE = "width: 900px;">`, `<p style="width: 900px;max-width:100%;">`],
  [
    `<video preload="none"></video><Video preload="none">`,
    `<video playsinline webkit-playsinline="true" preload></video><video playsinline webkit-playsinline="true" preload="none">`,
  ],
  [
    `<a target="_blank" href="x"><META http-equiv="refresh">`,
    `<a target="_self" target="_blank" href="x"><i http-equiv="refresh">`,
  ],
  [`<TABLE class="a">`, `<table width="100%" border="1" class="a">`],
])('%s', (richText, shown) => {
  expect(richTextPage(richText)).toContain(`<body>${shown}</body>`)
})

test('its letters are as large as the app’s own where the user’s phone enlarges those', async () => {
  jest.resetModules()
  const { Dimensions } = await import('react-native')
  Dimensions.set({ window: { width: 375, height: 667, scale: 2, fontScale: 1.3 } })
  const { richTextPage } = await import('./page')
  expect(richTextPage('')).toContain('font: 14.3px')
})
