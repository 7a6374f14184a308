export interface ProfileMethods {
  // The host's own editors, for versions of it that do not open ours.
  work_exp: (id: number | string, flag: true) => void
  add_work_exp: (showTips: boolean) => void
  education_exp: (id: number | string, flag: true) => void
  add_edu_exp: (showTips: boolean) => void
  edit_contact_card: () => void

  show_avatar: (url: string) => void
  edit_avatar: (url: string) => void
  /** From the camera with 1, from the album with 2. */
  upload_avatar: (source: 1 | 2) => void
  /** The picture beside anonymous posts. The new one comes as the event "upload_gossip_avatar". */
  upload_gossip_avatar: (url: string) => void
}
