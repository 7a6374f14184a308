/** The rows of both editors. */
export const ProjectInputType = {
  ProjectName: 'name',
  Role: 'role',
  StartDate: 'start_date',
  EndDate: 'end_date',
  Description: 'description',
  Date: 'date',
  Share: 'share',
} as const

/**
 * The values 'name', 'date' and 'share' occur among the project rows too, so a value alone does
 * not tell the editor.
 */
export const CertificateInputType = { CertificateName: 'name', Number: 'number', Date: 'date', Share: 'share' } as const
