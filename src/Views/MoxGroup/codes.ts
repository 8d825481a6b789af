/** A post's `is_praise`. */
export const Praise = { liked: 1, notLiked: 2 } as const

/** What the user has done to a post. */
export const CircleRefreshType = { unliked: 1, liked: 2, commented: 3, shared: 4 } as const

/** A post's `is_collect`. */
export const Collect = { collected: 1, notCollected: 2 } as const

/** A user's `is_follow`. */
export const Follow = { followed: 1, notFollowed: 2 } as const

/** The tabs of a user's page. Those of pictures and videos are also the `type` that asks for them. */
export const UserTab = { posts: 0, pictures: 1, videos: 2 } as const

/** The tabs of the user's comments, as the store's `topTabIndex` holds them. */
export const CommentTab = { toMe: 0, mine: 1 } as const

/** How a card opens its post: in the detail that may be open already, or in a further one. */
export const JumpType = { navigate: 1, push: 3 } as const

/** The feed's `type_id`. What each selects, and in which order, is the server's business. */
export const FeedType = { latest: 1, hot: 2, videos: 3, latestReplies: 4, mostRead: 5 } as const

/** The `type` of the banners above all topics. */
export const TOPIC_BANNERS = 8
