/*
 * Draws one row of a people search, either a person or a card, on a ground that also tracks it.
 * Being shown, laid out, measured and tapped each have a handler here: the last three log a time,
 * while showing a person, and some taps, add a visit. Persons and cards share the tracking and
 * part ways only in what is drawn and in the visits.
 */
import { makeParts } from '@/components/parts/makeParts'
import { part } from '@/components/parts/Part'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { usePageContext } from '@/core/page/PageContext'
import { logV2 } from '@/core/tracking/pingUrls'
import { SearchPersonCard } from '@/page/network/card/SearchPersonCard'
import { addVisitor, VisitSource } from '@/page/search/people/addVisitor'
import { CustomCard } from '@/page/search/people/CustomCard'
import { collectContactPingData } from '@/page/search/people/collectContactPingData'
import { isCustomCard, keyOfRow, type PeopleRow } from '@/page/search/people/peopleRows'
import type { PeopleUnlocks } from '@/page/search/people/peopleUnlocks'
import { useSearch } from '@/page/search/useSearch'

interface PersonResultProps extends Partial<PeopleUnlocks> {
  /** Somebody who was found, or a card among the people. */
  item: PeopleRow
  index: number
  sid?: string
  word: string
  /** Go into the records. */
  extra?: object
}

/**
 * The tracker is itself the coloured ground, so the row needs no further view around it.
 */
const { Ground } = makeParts(tokens => ({ Ground: part(ExposureTracker, { backgroundColor: tokens['bg-card'] }) }))

/** Steps at which a row is timed. */
const timing = { laidOut: 10010, measured: 10011, tapped: 10012 }

/** A row among the people who were found. */
export function PersonResult({ item, index, sid, word, extra, ...unlocks }: PersonResultProps) {
  const { react_id, auth_info } = usePageContext()
  const search = useSearch()
  const isCard = isCustomCard(item)
  const itemid = item.id
  // In the tracker's `extra` these fields come first, then those of the caller, then those
  // collected from the person. On the same name the later one wins.
  const found = { sid, itemid, query_word: word, position: index, type: 'contact' }
  // For a card this is empty, so the person's fields can be read below without asking each time:
  // `rec_type` is recorded as '' and `outofrel` is undefined.
  const person = isCard ? {} : item

  // `place` is spread last and is empty unless the row was measured, when it adds the layout to
  // the same entry.
  const time = (debugid: number, place = {}) =>
    logV2(react_id, 'edu_recommend_log_test', {
      ...{ debugid, ts: Date.now(), itemid, query_word: word, position: index, react_id },
      ...place,
    })
  // Records the member as `uid` and the person in the row as `uid2`. A card's id is no person's,
  // so callers have to keep cards out.
  const visit = (src_type: number) => addVisitor({ uid: auth_info.u, uid2: itemid, src_type })

  return (
    <Ground
      wrap
      once
      exposureKey={keyOfRow(item)}
      object="big_search_result"
      extra={{ ...found, rec_type: person.rec_type ?? '', ...extra, ...collectContactPingData(person) }}
      onShow={() => !isCard && visit(VisitSource.shown)}
      accessibilityRole="none"
      onPress={() => {
        // Taps on cards are timed too, but a visit needs a person with `outofrel` set.
        time(timing.tapped)
        if (person.outofrel) visit(VisitSource.tappedOutOfReach)
      }}
      onLayout={() => time(timing.laidOut)}
      onLayoutMeasured={place => time(timing.measured, place)}
    >
      {isCard ? (
        <CustomCard card={item} sid={sid} index={index} />
      ) : (
        <SearchPersonCard
          {...unlocks}
          item={item}
          index={index}
          sid={sid}
          searchText={word}
          searchFr="webview#/search/contacts"
          onChangeKeyword={search}
        />
      )}
    </Ground>
  )
}
