const CARRIERS: Record<string, string | undefined> = { CJ: '澄江快递', LH: '临禾速运', YF: '远帆物流' }

/** A parcel's number begins with its carrier's letters. */
export const carrierOf = (courier_number: string) => CARRIERS[courier_number.slice(0, 2).toUpperCase()]

export const sampleParcel = ({ id }: { id: number }) => ({ courier_number: `CJ73105526${id}` })
