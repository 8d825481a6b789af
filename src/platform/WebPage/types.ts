/** Fills its place with a page of the web, which scrolls by itself and can lead neither the app nor the phone elsewhere. */
export interface WebPageProps {
  url: string
}

export const isWebAddress = (url: string) => /^https?:\/\//i.test(url)
