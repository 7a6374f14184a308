/*
 * Opens the host's pickers for single choices: labels from a list, a home town, a birthday.
 * Choices from a list go through showList, directly or by way of showLabels, and are answered with
 * a place in the array, which some callers here turn into a value of their own. Home town and
 * birthday work on the text of the host instead, where `cmd_clear` means that the member emptied
 * the field. Where the wheels are missing, showLabels turns to a plain list and the home town to
 * the location picker.
 */
import dayjs from 'dayjs'
import { showList, showPlainList, showWheels, tryWheels } from '@/components/picker/hostPicker'
import { hostAsked } from '@/core/host/hostAsked'
import { type Json, toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { getUserIdentityStr, KTUserIdentityType } from '@/core/member/identityTypes'

// Choices of one, on the host's wheels.

const showLabels = (
  react_id: string,
  title: string,
  labels: readonly string[] | null | undefined,
  index: number | undefined,
  callback: (place: number) => void,
) => {
  // Without labels nothing opens and the callback is not called.
  if (!labels?.length) return
  // tryWheels replaces the default showWheels, which would call tellOldHost although the plain
  // list can still take over.
  if (!showList(react_id, { title, labels, index }, callback, tryWheels))
    showPlainList(react_id, [...labels], index ?? 0, callback)
}

export const showDegreePicker = (
  react_id: string,
  labels: readonly string[] | null | undefined,
  index: number | undefined,
  callback: (place: number) => void,
) => showLabels(react_id, '学历', labels, index, callback)

export const showSexPicker = (
  react_id: string,
  labels: readonly string[] | null | undefined,
  index: number | undefined,
  callback: (place: number) => void,
) => showLabels(react_id, '性别', labels, index, callback)

interface Catalog {
  dataArr: readonly string[]
  dataIndex: number
  callback: (place: number) => void
  react_id: string
  title?: string
}

/**
 * An empty title gets the default too, not just a missing one.
 */
export const showCatalogPicker = ({ dataArr, dataIndex, callback, react_id, title }: Catalog) =>
  showLabels(react_id, title || '开始工作时间', dataArr, dataIndex, callback)

/**
 * The place in this array is itself the answer, so the order must stay: 0 for the first, 1 for the
 * second.
 */
const kindsOfWork = ['全职/兼职/实习', '自由职业']

/** Answers 1 for who works alone. */
export const showFreelanceTypePicker = (
  react_id: string,
  freelance: number | undefined,
  callback: (freelance: number) => void,
) => showList(react_id, { title: '职业状态', labels: kindsOfWork, index: freelance === 1 ? 1 : 0 }, callback)

const { InService, Student, FreeLanceWorker, Dimission } = KTUserIdentityType
/**
 * Labels are made in this order, and the chosen place is turned back into a type through the same
 * array.
 */
const identities = [InService, Student, FreeLanceWorker, Dimission]

export function showIdentityTypePicker(react_id: string, type: number | undefined, callback: (type: number) => void) {
  // Type 0 counts as missing, and no picker opens.
  if (!type) return
  const labels = identities.map(getUserIdentityStr)
  // Compared by label, not by number. A type whose label is not among the four gives -1, which
  // showList raises to 0, so the wheel starts at the first.
  const index = labels.indexOf(getUserIdentityStr(type))
  showList(react_id, { title: '身份状态', labels, index }, place => callback(identities[place] ?? InService))
}

type Place = Json<{ province: string; city: string }>

/** Answers null when nothing was chosen, and whether there is a picker. */
export function showHomeTownPicker(
  react_id: string,
  province: string | undefined,
  city: string | undefined,
  callback: (place: Place | null) => void,
) {
  // A province without a city is sent as 浙江-其它; without a province the value is empty, whatever
  // the city is.
  const value = province ? `${province}-${city || '其它'}` : ''
  const options = {
    mode: 'region',
    value,
    title: '家乡',
    confirm: '保存',
    clearable: true,
    clearText: '\u3000',
  } as const
  const isShown = tryWheels(react_id, options, choice => {
    if (choice === 'cmd_clear') return callback(toJson({ province: '', city: '' }))
    const [province, city, ...rest] = choice.split('-')
    // The empty text splits into a single part, so it ends here as null, as does a choice with
    // more than two parts.
    if (city === undefined || rest.length > 0) return callback(null)
    // Two parts of which one is empty, as in `浙江-`, are not answered at all.
    if (province && city) callback(toJson({ province, city }))
  })
  // The location picker is asked only when the wheels could not be shown, and its answer reaches
  // the callback as it comes.
  return isShown || hostAsked(KeltoNative.showLocationPicker, react_id, province ?? '', city ?? '', callback)
}

/** Answers null when nothing was chosen, and whether there is a picker. */
export const showBirthdayPicker = (
  react_id: string,
  birthday: string | undefined,
  callback: (date: string | null) => void,
) =>
  showWheels(
    react_id,
    {
      mode: 'time',
      value: birthday || '1980-1-1',
      format: 'yyyy-MM-dd',
      minValue: '1900-01-01',
      maxValue: dayjs().format('YYYY-M-D'),
      title: '生日',
      confirm: '保存',
      cancel: '',
      clearText: '',
      clearable: false,
    },
    date => callback(date === 'cmd_clear' ? '' : date || null),
  )

/** The host answers with the JSON text of a province and a city. */
export const showLocationSug = (
  react_id: string,
  province: string | undefined,
  city: string | undefined,
  callback: (place: Place) => void,
) => hostAsked(KeltoNative.showLocationPicker, react_id, province ?? '', city ?? '', callback)
