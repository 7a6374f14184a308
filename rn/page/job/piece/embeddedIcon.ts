import inline from '@/resource/job/inline.json'

/** A briefcase that shows without a download. */
export const image = inline.briefcase
