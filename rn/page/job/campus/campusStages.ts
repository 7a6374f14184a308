import type { CampusPreference, CampusProfile } from '@/page/job/campus/campusRecords'

/** What the page shows: two forms for who comes first, the jobs, a search among them, or both forms again. */
export type CampusStage = 'intent' | 'profile' | 'list' | 'search' | 'edit'

/** What is still missing, for the student. */
export function validateIntent({ cities, industries, positions }: CampusPreference) {
  if (cities.length === 0) return '请选择意向城市'
  if (industries.length === 0) return '请选择期望行业'
  return positions.length === 0 ? '请选择岗位方向' : ''
}

export function validateProfile({ graduate_year, degree, school, major }: CampusProfile) {
  if (!graduate_year) return '请选择毕业届别'
  if (!degree) return '请选择最高学历'
  if (!school) return '请填写学校'
  return major ? '' : '请填写专业'
}

interface Student {
  preference: CampusPreference
  profile: CampusProfile
}

/** The first form that is not complete, else the jobs. */
export function resolveStage({ preference, profile }: Student): CampusStage {
  if (validateIntent(preference)) return 'intent'
  return validateProfile(profile) ? 'profile' : 'list'
}
