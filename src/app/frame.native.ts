/** A phone needs no frame. */
export const showFrame = () => false
