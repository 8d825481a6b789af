/** The path of a sample video. All show the same twelve seconds; the id keeps their addresses apart. */
export const video = (id: number) => `/ovani/video/${id}.mp4`
