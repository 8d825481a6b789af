/**
 * Shows a page that can't scroll and reaches neither the app nor any other. What it posts is handed over as text, also
 * that of a web page to which it has led.
 */
export interface HtmlViewProps {
  html: string
  height: number
  onMessage(text: string): void
}
