import { type FilterTab, FilterTabsStore, filterTab } from '@/components/picker/FilterTabsStore'
import { type CompanyFilterOptions, fetchCompanyFilter } from '@/page/search/company/companyFilterOptions'

export type CompanyFilterKind = 'sortby' | 'locals' | 'profession' | 'compsize'

type Id = number | string

interface Values {
  /** Handed on as it is. */
  dist: number
  province: string
  /** "其他" is any other city of the province. */
  city: string
  profession: string
  profession_id: Id
  major: string
  major_id: Id
  sortby: string
  company_scales: readonly string[]
}

/** What a tab is told. An order comes with its name. */
export type CompanyFilterChoice = Partial<Omit<Values, 'sortby'>> & { sortby?: { name: string; value: string } }

const all = '全部'

const tabs: readonly FilterTab<CompanyFilterKind>[] = [
  filterTab('sortby', '排序'),
  filterTab('locals', '地区'),
  filterTab('profession', '行业'),
  filterTab('compsize', '公司规模'),
]

const fieldsOfKind: Record<CompanyFilterKind, readonly (keyof Values)[]> = {
  sortby: ['sortby'],
  locals: ['province', 'city'],
  profession: ['profession', 'profession_id', 'major', 'major_id'],
  compsize: ['company_scales'],
}

const noChoice: Values = {
  dist: 0,
  province: all,
  city: all,
  profession: all,
  profession_id: all,
  major: all,
  major_id: all,
  sortby: 'default',
  company_scales: [all],
}

/** A choice on two levels is called by the lower one, as far as that restricts anything. */
const lowest = (upper = '', lower = '') => ([all, '其他', ''].includes(lower) ? upper : lower)

/** A name and its number, as a request has them. Without a choice both are empty. */
function branchQuery(nameField: string, idField: string, shortId: string, name: string, id: Id) {
  if ([name, id].some(value => !value || value === all)) return { [nameField]: '', [idField]: '' }
  return { [nameField]: name, [shortId]: id }
}

/** By what companies that were found are narrowed. */
export class CompanySearchFilterStore extends FilterTabsStore<
  CompanyFilterKind,
  CompanyFilterOptions,
  Values,
  CompanyFilterChoice
> {
  constructor() {
    super(tabs, noChoice)
  }

  protected override askOptions() {
    const { version, u } = this.auth_info ?? {}
    return fetchCompanyFilter({ version, u })
  }

  protected override fieldsOf(kind: CompanyFilterKind) {
    return fieldsOfKind[kind]
  }

  protected override valuesOf(_kind: CompanyFilterKind, { sortby, ...choice }: CompanyFilterChoice): Partial<Values> {
    return sortby ? { ...choice, sortby: sortby.value } : choice
  }

  protected override nameOf({ value }: FilterTab<CompanyFilterKind>, choice: CompanyFilterChoice) {
    const { province, city, profession, profession_id, major, major_id, company_scales } = choice
    switch (value) {
      case 'sortby':
        return this.modal_res_source.sortby === noChoice.sortby ? undefined : choice.sortby?.name
      case 'locals':
        return province === all && city === all ? undefined : lowest(province, city)
      case 'profession':
        return profession_id === all && major_id === all ? undefined : lowest(profession, major)
      case 'compsize':
        return company_scales?.[0] === all ? undefined : `公司要求·${company_scales?.length ?? 0}`
    }
  }

  /** All that is chosen, as a request has it. */
  getSearchQuery() {
    const { province, city, profession, profession_id, major, major_id, ...others } = this.modal_res_source
    const anywhere = province === all
    return {
      ...others,
      province: anywhere ? '' : province,
      city: anywhere || [all, '其他'].includes(city) ? '' : city,
      ...branchQuery('profession', 'profession_id', 'pf', profession, profession_id),
      ...branchQuery('major', 'major_id', 'mj', major, major_id),
    }
  }
}
