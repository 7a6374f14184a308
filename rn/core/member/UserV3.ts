/** The member's own record, which the host keeps. What a page does not know of it is passed on untouched. */
export interface UserV3 {
  id?: number
  name?: string
  realname?: string
  avatar?: string
  avatar_src?: string
  company?: string
  position?: string
  vip_level?: number
  vip_status?: number
  /** 1 while a membership lasts. */
  mem_st?: number
  /** How far the card is filled in. */
  status?: number
  [field: string]: unknown
}
