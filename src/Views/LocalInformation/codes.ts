// The line counts its tabs, pages, rows and what is marked in ways that look alike.

/** The tabs of the line's home, which `type` of `LocalInformation` may ask for. */
export const NewsTab = { recommended: 1, city: 2, releases: 3, circle: 4 } as const

/** What is liked, collected and commented on: `type`, `praise_type` or `collect_type`. Articles and videos count alike. */
export const ContentKind = { news: 1, release: 2 } as const
