/*
 * Lists the states of the publish status line, from waiting and sending to failure and the kinds
 * of success.
 */
import { samplesOf } from '@/components/sample/Samples'
import { PublishStatusView } from '@/page/content/publish/status/PublishStatusView'

/**
 * Encoded below, so that its colon and slashes do not stand bare in the tag's attribute.
 */
const applyPage = 'https://web.kelto.example/content/theme/apply_hot_feed'

/**
 * The plain success fades; the dref tag and btn_text make the next two stay, and the last one asks
 * for it with stays.
 */
export default samplesOf(PublishStatusView, {
  等待: { local_task_status: 2 },
  发送中: { local_task_status: 4, publish_progress: 60 },
  发送中的说明: { local_task_status: 4, publish_progress: 60, publish_sending_msg: '正在发布…' },
  失败: { local_task_status: 8, publish_error_msg: '网络不稳定，请稍后再试', hash: 'sample' },
  原因很长: {
    local_task_status: 8,
    publish_error_msg: '内容里有联系方式，按照社区规范不能公开发布，请修改以后再试一次',
    hash: 'sample',
  },
  成功后淡出: { local_task_status: 1 },
  成功后还有一步: {
    local_task_status: 1,
    publish_tip: `发布成功，<dref t=14 cs=#0052FF v=${encodeURIComponent(applyPage)}>申请上热榜</dref>`,
  },
  成功后可以送礼: {
    local_task_status: 1,
    publish_success_tip: { text: '发布成功，送礼让更多人看到', btn_text: '送礼助力', type: 2 },
    content_id: '51001',
  },
  成功后留下: {
    local_task_status: 1,
    stays: true,
    publish_tip: '已发布，同行会先看到',
    publish_tip_for_fakename: '你的身份已隐藏',
  },
})
