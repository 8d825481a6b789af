/** Opens an address outside the app: a web page, the dialler ("tel:"), another app by its scheme. */
export interface Address {
  canOpen(url: string): Promise<boolean>
  open(url: string): Promise<void>
}
