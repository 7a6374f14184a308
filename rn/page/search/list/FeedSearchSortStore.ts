/*
 * Holds the sort and filter options for found posts, the chosen value of each and the text of
 * their buttons. Options arrive through setOptions, which puts each offered block in place with
 * its first option chosen. Later choices go through setSortItem, and clearAll uses the same way to
 * return to the first options. Lists and titleMap are replaced whole and not changed in place,
 * which is what lets observers notice.
 */
import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import type { AuthInfo } from '@/core/page/AuthInfo'
import { readAs, record } from '@/core/record/record'
import { filledText, listOf, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { searchPaths } from '@/page/search/request/searchPaths'

/** The two things that posts are filtered by. */
export type FeedFilterKind = 'sortby' | 'filterby'

interface FeedFilterOption {
  title: string
  value: string
  selected: boolean
}

interface Button {
  text: string
  /** Another option than the first one is chosen. */
  isActive: boolean
}

const block = record({ title: text, options: listOf(record({ title: filledText, value: text }, 'title', 'value')) })
/**
 * The reply says type_filter where the store and the search query say filterby.
 */
const reply = record({ data: record({ sortby: block, type_filter: block }) })

/**
 * Lets one piece of code serve both kinds: for filterby the options are in typeOptions and the
 * heading in filterby_title.
 */
const fieldsOf = {
  sortby: { options: 'sortOptions', title: 'sortby_title' },
  filterby: { options: 'typeOptions', title: 'filterby_title' },
} as const

const noButton: Button = { text: '', isActive: false }

/** By what posts that were found are sorted and filtered: what the server offers, and what is chosen. */
export class FeedSearchSortStore {
  isLoaded = false
  loading_status = ''
  loading_error_msg = ''
  api = searchPaths.feedFilter.path
  searchText = ''
  request_extra: object = {}
  auth_info?: Partial<AuthInfo> = undefined
  sortOptions: readonly FeedFilterOption[] = []
  typeOptions: readonly FeedFilterOption[] = []
  page = 0
  sortby = ''
  /** Names the button while nothing but the first option is chosen. */
  sortby_title = ''
  filterby = ''
  filterby_title = ''
  titleMap: Readonly<Record<FeedFilterKind, Button>> = { sortby: noButton, filterby: noButton }
  sid = ''

  /**
   * The headings are plain fields. They change in the same action that replaces titleMap, so
   * whoever observes titleMap reads the new ones.
   */
  constructor() {
    makeObservable(this, {
      isLoaded: observable,
      sortOptions: observableRef,
      typeOptions: observableRef,
      sortby: observable,
      filterby: observable,
      titleMap: observableRef,
    })
  }

  setAuthInfo(auth_info: Partial<AuthInfo>) {
    this.auth_info = auth_info
  }

  setRequestExtra(request_extra: object) {
    this.request_extra = request_extra
  }

  /**
   * Goes back to the first options without a request. A kind that has no options is passed over.
   */
  clearAll() {
    for (const kind of ['sortby', 'filterby'] as const) {
      const [first] = this[fieldsOf[kind].options]
      if (first) this.setSortItem(kind, first.value)
    }
  }

  setSortItem(kind: FeedFilterKind, value: string) {
    const { options, title } = fieldsOf[kind]
    // With the values default and time, choosing time gives place 1 and an active button with that
    // option's title, while default gives place 0 and the plain heading. An unknown value gives
    // -1, so chosen is undefined.
    const place = this[options].findIndex(option => option.value === value)
    const chosen = this[options][place]
    const button = place === 0 ? { text: this[title], isActive: false } : { text: chosen?.title ?? '', isActive: true }
    runInAction(() => {
      // The value is kept even if no option has it. Then nothing is selected and titleMap stays as
      // it was.
      this[kind] = value
      this[options] = this[options].map(option => ({ ...option, selected: option.value === value }))
      if (chosen) this.titleMap = { ...this.titleMap, [kind]: button }
    })
  }

  readonly setOptions = async () => {
    const { version, u } = this.auth_info ?? {}
    try {
      const { data = {} } = readAs(reply)(await kel_get(this.api, { ver_code: 'web', ptype: 'feed', version, u }))
      // Code after an await is outside any action, so this one lets observers see both blocks
      // arrive together.
      runInAction(() => {
        this.take('sortby', data.sortby)
        this.take('filterby', data.type_filter)
      })
      return 'ok'
    } catch {
      // A failed request gets here before anything is assigned, so earlier options and choices
      // remain.
      return 'err'
    }
  }

  private take(kind: FeedFilterKind, offered?: { title?: string; options?: { title: string; value: string }[] }) {
    // A block that the reply lacks leaves its kind untouched. If both are missing, isLoaded does
    // not change either.
    if (!offered) return
    const { title = '', options = [] } = offered
    // A heading 排序 with the single option new makes sortby new, selects that option and shows 排序
    // as an inactive button. An empty list gives an empty value.
    Object.assign(this, {
      isLoaded: true,
      [kind]: options[0]?.value ?? '',
      [fieldsOf[kind].title]: title,
      [fieldsOf[kind].options]: options.map((option, place) => ({ ...option, selected: place === 0 })),
      titleMap: { ...this.titleMap, [kind]: { text: title, isActive: false } },
    })
  }
}
