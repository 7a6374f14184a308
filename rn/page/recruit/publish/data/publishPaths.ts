/** Paths that no document of the server tells. The server's own take their place here. */
export const publishPaths = {
  prePublish: 'sdk/jobs/publish_job/pre_add_job',
  preUpdate: 'sdk/jobs/publish_job/pre_update_job',
  formInfo: 'sdk/jobs/publish_job/add_job_info',
  updateInfo: 'sdk/jobs/publish_job/update_job_info',
  close: 'sdk/jobs/publish_job/close_job',
  remove: 'sdk/jobs/publish_job/delete_job',
  majors: 'sdk/jobs/publish_job/major_new_lv2',
  directions: 'sdk/jobs/publish_job/directions',
  paymentStatus: 'sdk/jobs/publish_job/payment_status',
  consultation: 'sdk/jobs/publish_job/consultation',
  authStatus: 'sdk/jobs/publish_job/auth_status',
} as const
