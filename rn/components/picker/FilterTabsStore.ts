import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import type { LoadStatus } from '@/core/list/LoadStatus'
import type { AuthInfo } from '@/core/page/AuthInfo'

export interface FilterTab<Kind extends string = string> {
  /** What its modal asks for. */
  value: Kind
  name: string
  /** Something is chosen there. */
  active: boolean
}

export const filterTab = <Kind extends string>(value: Kind, name: string): FilterTab<Kind> => ({
  value,
  name,
  active: false,
})

/**
 * A row of filter tabs: what they offer, what is chosen there, and what the open modal is being asked meanwhile. A store
 * over it says what each tab decides about, and how a choice is called.
 */
export abstract class FilterTabsStore<
  Kind extends string,
  Options extends object,
  Values extends object,
  /** What a modal answers, where that is not the values themselves. */
  Choice extends object = Partial<Values>,
> {
  isLoaded = false
  /** Of the member for whom the owner asks. */
  auth_info?: Partial<AuthInfo> = undefined
  /** Of the options. */
  loaderStatus: LoadStatus = 'loading'
  option_data: Partial<Options> = {}
  tab_data: readonly FilterTab<Kind>[]
  modal_type?: Kind = undefined
  modal_title = ''
  modal_cache_key = ''
  /** What a modal was told, and is not confirmed yet. */
  modal_cache_data: Readonly<Record<string, Choice>> = {}
  /** What counts. */
  modal_res_source: Values

  constructor(
    readonly inmutable_tab_data: readonly FilterTab<Kind>[],
    private readonly nothing: Values,
  ) {
    this.tab_data = inmutable_tab_data
    this.modal_res_source = nothing
    makeObservable(this, {
      isLoaded: observable,
      loaderStatus: observable,
      option_data: observableRef,
      tab_data: observableRef,
      modal_type: observable,
      modal_title: observable,
      modal_cache_data: observableRef,
      modal_res_source: observableRef,
    })
  }

  protected abstract askOptions(): Promise<Partial<Options>>
  /** The values about which a tab decides. */
  protected abstract fieldsOf(kind: Kind): readonly (keyof Values)[]
  protected abstract valuesOf(kind: Kind, choice: Choice): Partial<Values>
  /** How a tab is called after a choice. Nothing stands for no choice. */
  protected abstract nameOf(tab: FilterTab<Kind>, choice: Choice): string | undefined

  setAuthInfo(auth_info: Partial<AuthInfo>) {
    this.auth_info = auth_info
  }

  /** Asks for the options. They stay as they are when that fails. */
  readonly setOptions = async () => {
    runInAction(() => (this.loaderStatus = 'loading'))
    try {
      const option_data = await this.askOptions()
      runInAction(() => Object.assign(this, { isLoaded: true, loaderStatus: 'success', option_data }))
    } catch {
      runInAction(() => (this.loaderStatus = 'error'))
    }
  }

  readonly openModal = (kind: Kind) => {
    if (!this.isLoaded) this.setOptions()
    this.updateModalType(kind)
  }

  updateModalType(modal_type: Kind) {
    const { name: modal_title = '' } = this.inmutable_tab_data.find(({ value }) => value === modal_type) ?? {}
    runInAction(() => Object.assign(this, { modal_type, modal_title, modal_cache_key: modal_type }))
  }

  updateModalCache(key: string, choice: Choice) {
    const told = { ...this.modal_cache_data[key], ...choice }
    runInAction(() => (this.modal_cache_data = { ...this.modal_cache_data, [key]: told }))
  }

  clearModalCache() {
    runInAction(() => (this.modal_cache_data = {}))
  }

  /** What the modal was told counts from now on. */
  confirm() {
    const told = this.modal_cache_data[this.modal_cache_key]
    if (this.modal_type && told) this.updateModalResSource(this.modal_type, told)
    this.clearModalCache()
  }

  /** What the modal was told counts for nothing. */
  dismiss() {
    this.clearModalCache()
  }

  updateModalResSource(kind: Kind, choice: Choice) {
    runInAction(() => {
      this.modal_res_source = { ...this.modal_res_source, ...this.valuesOf(kind, choice) }
      this.updateTabs(kind, choice)
    })
  }

  /** A tab says what is chosen there. */
  updateTabs(kind: Kind, choice: Choice) {
    this.changeTab(kind, tab => {
      const name = this.nameOf(tab, choice)
      return name === undefined ? tab : { ...tab, active: true, name }
    })
  }

  resetModalResSource(kind: Kind) {
    const none = Object.fromEntries(this.fieldsOf(kind).map(field => [field, this.nothing[field]]))
    const { [kind]: _, ...others } = this.modal_cache_data
    runInAction(() => {
      this.modal_cache_data = others
      this.modal_res_source = { ...this.modal_res_source, ...none }
      this.changeTab(kind, tab => tab)
    })
  }

  clearAll() {
    runInAction(() => {
      for (const { value } of this.inmutable_tab_data) this.resetModalResSource(value)
      // Some values belong to no tab.
      this.modal_res_source = this.nothing
      this.clearModalCache()
    })
  }

  /** A change begins with the tab as it was at first. */
  private changeTab(kind: Kind, change: (initial: FilterTab<Kind>) => FilterTab<Kind>) {
    runInAction(() => {
      this.tab_data = this.tab_data.map((tab, place) =>
        tab.value === kind ? change(this.inmutable_tab_data[place] ?? tab) : tab,
      )
    })
  }
}
