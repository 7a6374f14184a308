/*
 * Draws the icon for more, with a popup menu laid over it. One list holds the name and the action
 * of each entry: the menu is given the names and answers with an index, which finds the action.
 * The record is watched, so the first entry changes its name when the topic is followed or left.
 */
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { BarPicture } from '@/components/bar/BarPicture'
import { DefaultIcons } from '@/components/bar/DefaultIcons'
import { KTPopupMenu } from '@/core/device/KTPopupMenu'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import type { GlobalTopicDetailStore } from '@/page/content/topic/detail/GlobalTopicDetailStore'

/** What else the member can do with a topic. That of a circle is not followed by itself. */
export const TopicMenu = observer(function TopicMenu({ store }: { store: GlobalTopicDetailStore }) {
  const context = usePageContext()
  const { is_followed } = watchRecord(store.$header_data)
  // The menu knows entries only by their place, so names and actions have to stay in one list.
  // With a `webcid` the first entry is missing and 投诉 moves from index 1 to 0.
  const entries = [
    ...(store.webcid ? [] : [{ name: is_followed ? '取消关注' : '关注话题', run: () => void store.toggleFollow() }]),
    { name: '投诉', run: () => openSchemaThrottle(context, screenRoute('InfringementComplaintPage')) },
  ]
  const shareMenu = { menuItemList: entries.map(({ name }) => ({ name })), allow_selected: 0, selected_index: 0 }
  // The menu has to come after the picture, as it is stretched over it to catch the press.
  return (
    <View>
      <BarPicture source={DefaultIcons.more} />
      <KTPopupMenu
        menu={shareMenu}
        accessibilityLabel="更多"
        onMenuSelected={index => entries[index]?.run()}
        style={StyleSheet.absoluteFill}
      />
    </View>
  )
})
