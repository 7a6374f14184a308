import { colleaguesOf } from './colleagues'
import type { GossipGroup } from './GossipDraft'

/** Posts on whose deletion colleagues have voted, one for each result; on one of them they still do. */
export const disputed: GossipGroup = {
  firstId: 76101,
  circle: colleaguesOf(301, '鹿栈数据'),
  posts: [
    {
      name: '不愿透露工位',
      text: '把隔壁组某人的聊天记录贴在这里合适吗？我觉得不合适，所以我只贴了一半。',
      likes: 12,
      comments: 0,
      state: { delete_gossip_vote_status: 3 },
    },
    {
      name: '一号电梯',
      text: '有人每天把电梯里的广告海报撕掉一个角，现在只剩下“立即咨”。',
      likes: 33,
      comments: 0,
      state: { delete_gossip_vote_status: 2 },
    },
    {
      name: '会议室观察员',
      text: '据说年底的旅行改成线上了。我已经准备好了虚拟背景，是海边。',
      likes: 57,
      comments: 64,
      state: { delete_gossip_vote_status: 1 },
    },
    {
      name: '日报写手',
      text: '统计了一下，我上个月写的日报比代码多。这条本身也可以算一篇。',
      likes: 205,
      comments: 0,
      state: { delete_gossip_vote_status: 4 },
    },
    {
      name: '冰箱第二层',
      text: '谁拿走了我的酸奶？盒子上写着名字，你还把名字圈起来打了个勾。',
      likes: 144,
      comments: 0,
      state: { delete_gossip_vote_status: 5 },
    },
    {
      name: '楼下保安的朋友',
      text: '听说门禁要换成人脸识别，而且只认得笑脸。',
      likes: 91,
      comments: 0,
      state: { delete_gossip_vote_status: 6 },
    },
  ],
}
