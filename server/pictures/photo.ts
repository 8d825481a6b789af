/** The path of a sample photo that suits the name. */
export const photo = (name: string, id: number) => `/ovani/photo/${encodeURIComponent(name)}/${id}.png`
