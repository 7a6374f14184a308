interface Query {
  video_comment_overlay?: unknown
  video_browser_embed?: unknown
  fr?: unknown
}

/** Whether a page of comments lies over the video browser: there a menu does what was chosen before it closes. */
export const shouldKeepLongPressDataOnClose = ({ video_comment_overlay, video_browser_embed, fr }: Query = {}) =>
  Number(video_comment_overlay) === 1 || Number(video_browser_embed) === 1 || fr === 'feed_video_browser'
