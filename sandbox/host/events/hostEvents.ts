/**
 * Describes the events that can be raised by hand, each with a title, a sample payload and the
 * form in which it travels. The event panel shows the titles and calls `sample` with the id of the
 * page in front, so a payload can name that page. `raiseEvent` looks up `form` by the event's name
 * when it sends. A name that is not listed can be raised too, and travels as JSON text in `data`.
 */
interface HostEvent {
  title: string
  /** How its payload travels. Not set: as a JSON text in the event's `data`. */
  form?: 'fields' | 'text'
  /** What it could carry, for the page in front. */
  sample: (react_id: string) => object
}

/**
 * Shared by the three events about the names under which a comment is written.
 */
const names = [{ username: '匿名同事', username_type: 1, is_default: 1 }]

/** The events that the host raises, or hands from page to page. */
export const hostEvents: Record<string, HostEvent> = {
  'action.to.webview': {
    title: '广播',
    // The inner `data` is a record here. `raiseEvent` turns it into text first and then the whole
    // payload, so it is encoded twice.
    sample: () => ({ action: 'broadcast_to_content', data: { tag: 'feed_deleted', fid: 51301 } }),
  },
  'action.to.rn.lifecircle': {
    title: '页面生命周期',
    // Names the page in front, in the same doubly encoded message as above.
    sample: react_id => ({ action: 'broadcast_to_content', data: { tag: 'onHostStillAppear', react_id } }),
  },
  refresh_page: { title: '刷新首页标签里的页面', sample: react_id => ({ hosttype: 701, react_id }) },
  'top.tab.click': { title: '点了页面上方的标签', sample: react_id => ({ react_id }) },
  img_preview_action_changed: {
    title: '看图时点赞或分享',
    // The post of `ShareChecks` after one more like: its 4147 has become 4148, with `is_praised`
    // at 1.
    sample: () => ({ type: 1, id: 51301, is_praised: 1, praise_count: 4148, spread_count: 12, comment_count: 30 }),
  },
  search_callback: { title: '原生搜索框换了词', sample: react_id => ({ keyword: '产品经理', react_id }) },
  rn_launch_circle_pub: { title: '点了圈子的发布按钮', sample: () => ({}) },
  profession_changing: { title: '换了职业', sample: () => ({ scene: 'profession_type_page', id: 2 }) },
  change_gossip_follow_status: {
    title: '关注匿名作者',
    form: 'fields',
    // As `fields`, the event is this very record, with no `data` around it.
    sample: () => ({ follow: 1, guid: 'g1001' }),
  },
  'rn.friendMessage.toggleListToNext': {
    title: '处理了一条好友申请',
    form: 'text',
    // As `text`, the event is the bare string `{"type":"complete"}`, not a record.
    sample: () => ({ type: 'complete' }),
  },
  'campus_recruit.preference.updated': {
    title: '改了校招意向',
    // Nested, but with no field called `data`, so it is encoded once as a whole.
    sample: () => ({
      preference: { cities: ['上海'], industries: ['IT/互联网'], positions: ['产品策划'] },
      profile: { graduate_year: 2027, degree: 1, school: '临江理工大学', major: '统计学' },
    }),
  },
  app_shake_triggered: { title: '摇了手机', sample: react_id => ({ react_id, adId: 'ad1' }) },
  app_shake_auto_stopped: { title: '不再等摇一摇', sample: () => ({ adId: 'ad1' }) },
  'push.redirect': { title: '推送打开路由', sample: () => ({ schema: 'vornkelto://home?hosttype=101&is_push=1' }) },
  'push.badge.change': { title: '角标变了', sample: () => ({ company_tab: 3, company_tab_dot: 0 }) },
  'update.badge.callback': {
    title: '角标数据',
    // Counts lie under a badge and then an item: `item_700` holds the item 302 with a count of 2.
    sample: () => ({ badge: { badges: { item_700: { items: [{ id: 302, count: 2 }] } } } }),
  },
  upload_gossip_avatar: { title: '上传了匿名头像', sample: () => ({ url: '/api/pictures/mask/17.svg' }) },
  feed_video_play_time_changed: { title: '视频播放到', sample: () => ({ fid: 51301, time: 12_000 }) },
  select_feed_comment_username: { title: '选了评论身份', sample: () => ({ changedUserNames: names }) },
  update_feed_level2_comment_username: { title: '评论身份更新', sample: () => ({ comment_usernames: names }) },
  update_gossip_level2_comment_username: { title: '匿名评论身份更新', sample: () => ({ comment_usernames: names }) },
  globalTopicFeedManage: {
    title: '话题里的内容变了',
    // The outer `id` is 41, while the content that goes is named by `feed.id`, 51113.
    sample: () => ({ id: 41, action: 'delete', feed: { id: 51113 } }),
  },
  'action.update.download_file.status': {
    title: '下载进度',
    // `id` is the `ad1` that the two shake events carry as `adId`.
    sample: () => ({ id: 'ad1', fileUrl: 'https://file.example/app.apk', fileStatus: 'DOWNLOADING', progress: 40 }),
  },
  'action.page.result': { title: '页面交回结果', form: 'fields', sample: () => ({ data: '{}', code: 1 }) },
  Workflow_StatusChanged: {
    title: '流程状态',
    form: 'fields',
    // The key is `reactId` here, not `react_id` as in the other samples.
    sample: reactId => ({ reactId, status: 'success' }),
  },
  WeXin_Pay_Suc: { title: '微信支付成功', form: 'fields', sample: () => ({}) },
}
