/*
 * Answers the app's push and badge calls: questions go up as dialogs on the overlays, and consent
 * is kept in the host's storage, where a later status call finds it.
 */
import { toJson } from '@/core/host/Json'
import type { PushMethods } from '@/core/host/methods/PushMethods'
import type { HostParts } from '../HostParts'

export function pushMethods({ storage, overlays, badges }: HostParts): PushMethods {
  const allowed = 'push notifications'
  const ask = (title: string, message: string, yes: string, answer: (agreed: boolean) => void) =>
    overlays.show({
      kind: 'dialog',
      title,
      message,
      buttons: [
        { text: '以后再说', onPress: () => answer(false) },
        { text: yes, onPress: () => answer(true) },
      ],
      onCancel: () => answer(false),
    })

  return {
    showPushDialog: () =>
      ask('打开推送通知', '及时收到好友和职场动态。', '去开启', agreed => {
        if (agreed) storage.setItem(allowed, 'on')
      }),
    openSubscribeDialog: (_react_id, kind, answer) =>
      ask('订阅更新', `有新内容时通知我。（${kind}）`, '订阅', agreed => answer(String(agreed))),
    // Only the key's presence counts, not its text. Declining writes nothing, so the status stays
    // false until somebody has agreed once.
    system_push_status: (_react_id, answer) => answer(storage.getItem(allowed) !== null),
    getBadges: (_react_id, answer) => answer(toJson(badges.record)),
    syncBadgeModel: badges.tell,
  }
}
