/*
 * Supplies the actions of the buttons under the comment input. Picking a picture and mentioning
 * somebody both open a page of the host: the panel is set to pause, the answer is awaited, and the
 * panel may then return to the text. What was chosen goes into the draft, while the panel's status
 * stays with the caller and is changed through changePanelVisible.
 */
import { askHostJson } from '@/core/host/askHost'
import { KeltoNativeFeed } from '@/core/host/KeltoNativeFeed'
import { usePageContext } from '@/core/page/PageContext'
import { trackEvent } from '@/core/tracking/trackEvent'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { BoardProps, PanelStatus } from '@/page/content/comment/input/BoardProps'
import type { CommentDraft } from '@/page/content/comment/input/CommentDraft'
import type { MentionShortcut } from '@/page/content/comment/input/mentionShortcuts'

type Props = Pick<BoardProps, 'visibleStatus' | 'changePanelVisible' | 'trackArgs' | 'scene'>

/** What the buttons under the input do. */
export function useBoardTools(draft: CommentDraft, props: Props, noteMention: (mention: MentionShortcut) => void) {
  const { react_id } = usePageContext()
  const { visibleStatus, changePanelVisible, trackArgs, scene = 'feed' } = props

  const track = (click_area: string, fields?: object) =>
    trackArgs && trackEvent('comment_pub_board_click', { ...trackArgs, click_area, ...fields })

  // This runs after an await, so it must see the visibleStatus of that moment and not the one from
  // the render in which the button was tapped.
  const goOn = useEffectEvent(() => {
    // A late answer opens no board that the member has closed, and takes no emoji away.
    if (draft.isShown && visibleStatus !== 'emoji') changePanelVisible('text')
  })
  /** The board waits while a page of the host covers it, and then goes on with the text. */
  async function askOver<Answer>(ask: () => Promise<Answer>) {
    changePanelVisible('pause')
    const answer = await ask()
    goOn()
    return answer
  }

  const pickPicture = useTapOnce(async () => {
    const { pickImage } = KeltoNativeFeed
    if (!pickImage) return
    track('add_picture')
    const [image] = await askOver(() => askHostJson([], pickImage, react_id))
    // An answer without a picture leaves the one that the draft already has.
    if (image?.pic) draft.change({ picture: image.pic })
  })

  const mention = useTapOnce(async () => {
    const { showAtSelectorV2, showAtSelector } = KeltoNativeFeed
    if (!showAtSelectorV2 && !showAtSelector) return
    track('at_person')
    // The sign goes in before the selector opens, and nothing here takes it out again when nobody
    // is chosen.
    draft.insert('@')

    if (showAtSelectorV2) {
      const chosen = await askOver(() => askHostJson(nobody, showAtSelectorV2, react_id, scene === 'feed'))
      const { ktid, name, type } = chosen
      // A ktid takes precedence over the id. An answer with an empty ktid, id 7 and no type
      // becomes id 7 of the type user.
      const person = { id: ktid || chosen.id, ktid, name, type: type || 'user' }
      if (person.id && name) draft.mention(name, person)
      // This is called even when nobody was chosen, so the receiver must cope with an empty id and
      // name; saveMentionShortcut keeps no such entry.
      noteMention(person)
    } else if (showAtSelector) {
      const { name, ktid } = await askOver(() => askHostJson(nobody, showAtSelector, react_id))
      // Here the account is the bare ktid, the string form of MentionedAccount, and no shortcut is
      // noted.
      if (name && ktid) draft.mention(name, ktid)
    }
  })

  function switchEmoji() {
    const next: PanelStatus = visibleStatus === 'emoji' ? 'text' : 'emoji'
    // Only opening the emoji is tracked, not the way back to the text.
    if (next === 'emoji') track('add_emoji')
    changePanelVisible(next)
  }

  return { track, pickPicture, mention, switchEmoji }
}

const nobody = { name: '', ktid: '', id: '', type: '' }
