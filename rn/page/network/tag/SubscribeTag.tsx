/*
 * Shows whether the member is subscribed to a tag and toggles that on a tap. The state lives in a
 * shared record, which is watched while drawing, so the component has to stay an observer to
 * follow its changes. A tap passes through useDeliberateTap to the sender, and while that is busy
 * a loader takes the place of the icon. The looks differ in their colours alone: one function
 * draws them all, and TagSubscribeButton is given one renderer for each.
 */
import { observer } from 'mobx-react-lite'
import { IconPicture } from '@/components/icon/IconPicture'
import { LoadingIcon } from '@/components/loader/LoadingIcon'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { useSending } from '@/core/form/useSending'
import { watchRecord } from '@/core/store/sharedRecord'
import { useDeliberateTap } from '@/core/util/useDeliberateTap'
import type { NetworkTag } from '@/page/network/tag/NetworkTag'
import { TagSubscribeButton } from '@/page/network/tag/TagSubscribeButton'
import { toggleFavorite, useFavoriteTag } from '@/page/network/tag/useFavoriteTag'

interface Props {
  tag: NetworkTag
  /** "icon-white" on light ground, "icon-transparent" over a picture; else a button of its own colour. */
  variant?: string
}

const { Pill, Word } = makeParts(tokens => ({
  Pill: view(
    {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 4,
      minWidth: 64,
      height: 32,
      paddingHorizontal: 10,
      borderRadius: 16,
      backgroundColor: tokens['common-main'],
    },
    { ground: (backgroundColor: string) => ({ backgroundColor }) },
  ),
  Word: text({ fontSize: 13, lineHeight: 18, fontWeight: '500' }),
}))

/** Subscribes to a tag, and ends that. */
export const SubscribeTag = observer(function SubscribeTag({ tag, variant }: Props) {
  const { tokens } = useTheme()
  const favorite = useFavoriteTag(tag)
  // There are three outcomes: undefined while the state is not known, a number above 0 when
  // subscribed, and otherwise not subscribed. An id of 15 draws the tick, an id of 0 the bell.
  const favorite_id = favorite && watchRecord(favorite).favorite_id
  // Without a record there is nothing to toggle, and the sender ends without a request.
  const { isSending, send } = useSending(async () => favorite && toggleFavorite(favorite))
  // This hook has to stay above the early return below, because React needs the same hooks in the
  // same order at every render.
  const press = useDeliberateTap(favorite_id, send)
  // Until it is known, a tap could do the opposite.
  if (favorite_id === undefined) return null

  const isSubscribed = favorite_id > 0
  // The ink colours the icon, the loader and the word alike. The ground is left out for the
  // default look of a tag not yet subscribed, which then relies on the pill's own main colour.
  const draw = (ink: string, ground?: string) => (
    <Pill ground={ground} aria-busy={isSending}>
      {isSending ? (
        <LoadingIcon tintColor={ink} />
      ) : (
        <IconPicture kind={isSubscribed ? 'tick' : 'bell'} size={14} color={ink} />
      )}
      <Word style={{ color: ink }}>{isSubscribed ? '已订阅' : '订阅'}</Word>
    </Pill>
  )
  // The id comes after the spread of the tag on purpose: if the tag carries a favorite_id too, the
  // watched one wins.
  return (
    <TagSubscribeButton
      {...tag}
      favorite_id={favorite_id}
      variant={variant}
      onPress={press}
      renderDefaultButton={() =>
        isSubscribed ? draw(tokens['common-secondary'], tokens['tag-gray-bg']) : draw(tokens['common-text-white'])
      }
      renderIconWhiteButton={() =>
        draw(isSubscribed ? tokens['common-secondary'] : tokens['common-blue'], tokens['bg-card'])
      }
      renderIconTransparentButton={() => draw(tokens['common-text-white'], 'rgba(255, 255, 255, 0.16)')}
    />
  )
})
