// The line counts its tabs, pages, rows and what is marked in four ways that look alike.

/** The tabs of the line's home, which `type` of `LocalInformation` may ask for. */
export const NewsTab = { recommended: 1, city: 2, releases: 3, circle: 4 } as const

/** `type` of `InformationDetail`. Whatever isn't a release is an article. */
export const NewsPage = { article: 1, release: 3 } as const

/** What a row of a list is: its `news_type`. */
export const NewsType = { article: 1, video: 2, release: 3 } as const

/** What is liked, collected and commented on: `type`, `praise_type` or `collect_type`. Articles and videos count alike. */
export const ContentKind = { news: 1, release: 2 } as const
