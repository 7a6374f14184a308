/** What the input board hands over to be sent. Its callers add the content, the identity and whom it answers. */
export interface CommentSendInput {
  /** The page whose board it was. */
  react_id: string
  text: string
  /** The id of the uploaded picture, or an empty text. */
  pic_ids: string
  /** The picture on this phone, to be shown at once. */
  inputImgUri: string
  /** JSON text: by name, the accounts that are mentioned. */
  at_user_info: string
  /** 1 when the member's own feed shows the comment too. */
  auto_spread: number
  /** 1 to 5, where the content is scored. */
  score?: number
}
