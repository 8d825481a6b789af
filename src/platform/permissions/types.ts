export type Permission = 'camera' | 'location' | 'microphone' | 'photos'

export interface Permissions {
  /** Whether the user has granted it, without asking. */
  has(permission: Permission): Promise<boolean>
  /** Lets the system ask the user, and tells whether it is granted now. */
  request(permission: Permission): Promise<boolean>
  /** Opens the app's page of the system's settings, if the system has one. */
  openAppSettins(): void
}
