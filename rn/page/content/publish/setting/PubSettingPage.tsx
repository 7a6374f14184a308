/*
 * Joins the state of `usePubSetting` to the view and shows it in a sheet whose visibility and
 * closing come from `useSheetPage`. There is no button to save: touches reach `setting` through
 * `change`, and leaving the page is what confirms them.
 */
import { useSheetPage } from '@/components/overlay/useSheetPage'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { PublishSheet } from '@/page/content/publish/setting/PublishSheet'
import { PubSettingView } from '@/page/content/publish/setting/PubSettingView'
import { usePubSetting } from '@/page/content/publish/setting/usePubSetting'

/** The settings of a post, over the editor in which it is written. */
export default function PubSettingPage() {
  const context = usePageContext()
  const sheet = useSheetPage()
  const { setting, change } = usePubSetting()
  return (
    <PublishSheet title="发布设置" {...sheet}>
      <PubSettingView
        setting={setting}
        onChange={change}
        onPressTip={() => openSchemaThrottle(context, 'vornkelto://rct?component=GossipProfileIntro&fr=1')}
      />
    </PublishSheet>
  )
}
