/**
 * Names the kinds of achievements as strings, which the profile's pings and keys use.
 */
export const ProfileAchievementType = {
  Atlas: 'atlas',
  Courses: 'courses',
  QualificationCertificates: 'qualification_certificates',
  ProjectAchieve: 'project_achieve',
} as const
export type ProfileAchievementType = (typeof ProfileAchievementType)[keyof typeof ProfileAchievementType]
