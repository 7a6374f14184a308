/*
 * Shows the settings in three states, with controls that react. `buildPubSettingPayload` fills in
 * what a sample leaves out, so the last one has declaration 0 and no chip lit.
 */
import { alive } from '@/components/sample/alive'
import { samplesOf } from '@/components/sample/Samples'
import { PubSettingView } from '@/page/content/publish/setting/PubSettingView'
import { buildPubSettingPayload } from '@/page/content/publish/setting/pubSetting'

const given = (settings: Parameters<typeof buildPubSettingPayload>[0]) => ({
  setting: buildPubSettingPayload(settings),
  onChange() {},
  onPressTip() {},
})

export default samplesOf(
  alive(PubSettingView, (change, { setting }) => ({
    // `onChange` brings only the touched field, so it is laid over the rest.
    onChange: touched => change({ setting: { ...setting, ...touched } }),
  })),
  {
    第一次: given({ pub_declaration: 5 }),
    全部打开: given({ comment_support_type: 1, user_watermark: 1, pub_declaration: 2 }),
    视频还没有声明: given({ cmty_identity: 0 }),
  },
)
