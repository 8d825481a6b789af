/** Shows a page that can neither reach the app nor scroll. What it posts is handed over as text. */
export interface HtmlViewProps {
  html: string
  height: number
  onMessage(text: string): void
}
