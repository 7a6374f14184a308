import type { GossipGroup } from './GossipDraft'

/** Posts that members read for a short time: one's own stays, and the last has been read already. */
export const shortLived: GossipGroup = {
  firstId: 76001,
  posts: [
    {
      name: '晚安灯塔',
      by: 1001,
      text: '刚把那封写了三个月的信发出去了。先在这里放一会儿，等我不慌了它也该消失了。',
      likes: 12,
      comments: 0,
      state: { is_burn_after_read: 1, burn_after_read_info: { status: 1, trace_id: 'b76001' } },
    },
    {
      name: '限时营业',
      text: '三分钟后我就要进会议室了，说一句：谢谢昨天劝我别裸辞的各位。',
      likes: 30,
      comments: 0,
      state: { is_burn_after_read: 1, burn_after_read_info: { status: 2, trace_id: 'b76002', remain_seconds: 0 } },
    },
  ],
}
