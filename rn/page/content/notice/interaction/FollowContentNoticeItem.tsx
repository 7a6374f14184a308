import {
  InteractionNoticeItem,
  type InteractionNoticeItemProps,
} from '@/page/content/notice/interaction/InteractionNoticeItem'

/** New comments under content that the member follows. */
export const FollowContentNoticeItem = (props: InteractionNoticeItemProps) => (
  <InteractionNoticeItem
    listType="comment"
    listTab="received"
    subTitle={`等人发布了${props.item.new_cmts ?? 0}条新评论`}
    ignoreDefaultPing
    avatarsDetailTitle="评论的人"
    {...props}
  />
)
