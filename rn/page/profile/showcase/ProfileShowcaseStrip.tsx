/*
 * Draws the showcase of a member as a scrollable strip of cards on the profile, and nothing at all
 * while there are no entries. The basic profile data feeds everything: it holds the entries, says
 * whether the viewer is the owner, and is fetched again when a broadcast reports a change. Layout
 * and card widths follow from the owner flag and the number of entries. Owners also get a
 * promotion banner before the cards and, if the server asks for it, a tip that goes away by
 * itself.
 */
import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { TooltipBubble } from '@/components/overlay/TooltipBubble'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { useBroadcast } from '@/core/events/useBroadcast'
import { usePageContext } from '@/core/page/PageContext'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { useFetchProfileJobsTips } from '@/page/person/data/useFetchProfileJobsTips'
import { showcaseChanged, showcaseJobAdded } from '@/page/person/showcase/showcaseNews'
import { Profile_MODULE_PADDING_HORIZENTAL, Profile_MODULE_PADDING_VERTICAL } from '@/page/profile/frame/measures'
import { modelWrapper } from '@/page/profile/frame/modelWrapper'
import { ProfileModule } from '@/page/profile/frame/ProfileModule'
import { isPublishMutipleWindow } from '@/page/profile/showcase/isPublishMutipleWindow'
import { ShopExposureBanner } from '@/page/profile/showcase/ShopExposureBanner'
import { ShowcaseCard } from '@/page/profile/showcase/ShowcaseCard'

const { Over, Cards } = makeParts(() => ({
  // The tip lies over the modules below.
  Over: view({ zIndex: 10 }),
  Cards: view({ gap: 8 }, { inRow: { flexDirection: 'row' } }),
}))

/** What the member hires for and looks for. */
export function ProfileShowcaseStrip() {
  const context = usePageContext()
  const { data, mutate } = useFetchBasic()
  // askToDelete sends showcaseChanged after a deletion, so the counts here catch up while the
  // profile lies beneath the list where it happened.
  useBroadcast(showcaseChanged, () => void mutate())
  useBroadcast(showcaseJobAdded, () => void mutate())
  const { showcase_list: entries = [], card, mycard } = data ?? {}
  // This return has to stay below the hooks, since their number must not change between renders.
  // Data that has not arrived yet ends here too.
  if (entries.length === 0) return null

  const isMe = Boolean(data?.isMe)
  // An owner with a single entry still needs a row, because the banner stands beside the card. A
  // visitor gets cards of 248 in a row when there are two entries, but with one entry inRow is
  // false and the width stays unset, so the card fills the strip.
  const inRow = isMe || entries.length > 1
  return (
    <Over>
      <ProfileModule name="profile_model_showcase">
        <ScrollView
          horizontal={inRow}
          showsHorizontalScrollIndicator={false}
          showsVerticalScrollIndicator={false}
          style={styles.toEdges}
          contentContainerStyle={styles.inset}
        >
          <Cards inRow={inRow}>
            {isMe ? <ShopExposureBanner key="ExposeEntryWindowItem" /> : null}
            {entries.map((entry, index) => (
              <ShowcaseCard
                // biome-ignore lint/suspicious/noArrayIndexKey: titles may be equal
                key={`${entry.title} ${index}`}
                data={entry}
                index={index}
                length={entries.length}
                isMe={isMe}
                width={isMe ? 294 : inRow ? 248 : undefined}
                isMember={mycard?.mem_st === 1}
                mem_id={mycard?.mem_id}
                isFriend={!isMe && Number(card?.dist === 1)}
                u2Info={{ uid: mycard?.id, uid2: card?.id }}
                context={context}
                isPublishMutipleWindow={isPublishMutipleWindow(entries, entry.type ?? '', false)}
              />
            ))}
          </Cards>
        </ScrollView>
      </ProfileModule>
      {isMe ? <SyncTip /> : null}
    </Over>
  )
}

/** Where the cards begin. */
const top = modelWrapper().marginTop + Profile_MODULE_PADDING_VERTICAL

/**
 * The negative margin lets the scroll view reach past the padding of the module, and the inset
 * puts the same distance back inside, so cards start aligned but scroll to the edges.
 */
const styles = StyleSheet.create({
  toEdges: { marginHorizontal: -Profile_MODULE_PADDING_HORIZENTAL },
  inset: { paddingHorizontal: Profile_MODULE_PADDING_HORIZENTAL },
  tip: { position: 'absolute', top: top + 55, left: Profile_MODULE_PADDING_HORIZENTAL },
})

/** It has no close mark, and lies over what owners want to read. */
const reading = 6000

/** Tells owners once where their positions are shown too. */
function SyncTip() {
  const { data } = useFetchProfileJobsTips()
  const [isRead, setRead] = useState(false)
  const isShown = Boolean(data?.show) && !isRead
  // The time starts once the answer has come and the tip is on screen, not at mounting. Afterwards
  // isRead keeps the tip away even if a later fetch still says show; leaving the page earlier
  // clears the timer.
  useEffect(() => {
    if (!isShown) return
    const timer = setTimeout(() => setRead(true), reading)
    return () => clearTimeout(timer)
  }, [isShown])
  return isShown ? (
    <TooltipBubble
      tips="在线职位自动同步到这里，并支持添加、删除"
      width={224}
      position="topLeft"
      containerStyle={styles.tip}
    />
  ) : null
}
