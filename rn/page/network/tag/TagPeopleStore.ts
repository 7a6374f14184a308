/*
 * Holds the people of one tag, page by page, along with the facts the server gives about all of
 * them. StorePages asks for the pages and hands each answer to take, which writes it into the
 * observable fields. Nothing loads until open is called. What open returns must be called when the
 * page goes, to end the listening and close the pages.
 */
import { makeObservable, observable, observableRef } from 'mobx'
import { hearAll } from '@/core/events/broadcastOf'
import { membershipBought } from '@/core/events/membershipBought'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { StorePages } from '@/core/list/StorePages'
import { serverPaths } from '@/page/network/data/serverPaths'
import { followContacts } from '@/page/network/followContacts'
import type { NetworkTag } from '@/page/network/tag/NetworkTag'
import { askTagPeople, type TagPeoplePage } from '@/page/network/tag/tagPeople'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

/** The people of a tag. */
export class TagPeopleStore {
  /**
   * Observed by reference: a change shows only when a new array is assigned, so take builds one
   * instead of pushing to the old.
   */
  people: readonly ContactCardData[] = []
  /** What the server says of all of them. */
  facts: { total?: number; new_cnt?: number; last_visit_time?: number } = {}
  loaderStatus: LoadStatus = 'loading'
  loadMoreStatus: LoadStatus = 'success'
  loaderErrorMsg = ''

  /**
   * A first page replaces the people, a later one is added behind them. The facts are taken from
   * the first page alone, so later answers do not alter the totals.
   */
  readonly pages = new StorePages<TagPeoplePage>(this, {
    // The tag is read when a page is asked for, not when this field is set up.
    ask: page => askTagPeople(serverPaths.tagPeople, page, this.tag),
    take: ({ list = [], ...facts }, isFirst) => {
      this.people = isFirst ? list : [...this.people, ...list]
      if (isFirst) this.facts = facts
    },
    keyOf: ({ ktid, id }) => ktid ?? id,
    follow: followContacts,
  })

  constructor(private readonly tag: NetworkTag) {
    makeObservable(this, {
      people: observableRef,
      facts: observableRef,
      loaderStatus: observable,
      loadMoreStatus: observable,
      loaderErrorMsg: observable,
    })
  }

  /** Answers how to end what it began. */
  readonly open = () => {
    this.pages.load()
    // The list is read at the moment of each change, so pages loaded since are included. The close
    // function is handed over uncalled, to run at the end.
    return hearAll(
      followContacts(change => change(this.people)),
      // It opens those who are locked.
      membershipBought.hear(() => void this.pages.refresh()),
      this.pages.close,
    )
  }
}
