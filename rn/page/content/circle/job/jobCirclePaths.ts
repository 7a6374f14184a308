/** Ours until the server's own are known. */
export const jobCirclePaths = {
  feeds: 'feed/v6/job_search_circle_feeds',
  members: 'contact/v5/job_search_circle_members',
  /** Of what members write there, in the host's queue. */
  publishTarget: 'job_search_circle_post_pub',
} as const
