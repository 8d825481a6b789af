/** Fills its place with a page of the web, which scrolls by itself and can lead neither the app nor the phone elsewhere. */
export interface WebPageProps {
  url: string
  partner?: Partner
}

/** Lets the pages of one website exchange messages with the app, and no others. */
export interface Partner {
  /** What their addresses begin with. */
  base: string
  /** Posted to each of them that has loaded. */
  greeting?: object
  hear(text: string): void
  /** A page has loaded, be it theirs or another to which they have led. */
  onLoad(): void
  onFail(): void
}

/** A frame within a page may have none of its own: it tells "null". */
export const originOf = (url: string) => (URL.canParse(url) ? new URL(url).origin : url)

export const isWebAddress = (url: string) => /^https?:\/\//i.test(url)
