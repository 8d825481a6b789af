/** The path of a sample photo that suits the name. What was uploaded has a path in place of a name. */
export const photo = (name: string, id: number) =>
  name.startsWith('/') ? name : `/ovani/photo/${encodeURIComponent(name)}/${id}.png`

/** What a form sends back of a picture: its path, without this server's address. */
export const pathOf = (address: string) => address.replace(/^https?:\/\/[^/]+/, '')

/** The path of one of the region's banners, drawn for a place of this width and height. */
export const bannerPicture = (id: number, [width, height]: number[]) => `/ovani/banner/${id}/${width}x${height}.png`

/** The path of a live show's upright cover: its host with what is sold. */
export const liveCover = (id: number) => `/ovani/live/${id}.png`

/** The path of the upright picture with which goods are promoted. */
export const goodsPoster = (id: number) => `/ovani/poster/${id}.png`

/** The path of what invites to a job fair or a house activity: its poster, or the picture of its card. */
export const eventPicture = (id: number, [width, height]: number[]) => `/ovani/event/${id}/${width}x${height}.png`

/** The path of a drawing alone, or on the disc of this number. */
export const emblem = (drawing: string, disc?: number) => `/ovani/emblem/${drawing}/${disc ?? 'bare'}.png`
