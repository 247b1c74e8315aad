/** What each tab of a business bureau is given. */
export interface BureauProps {
  /** One of `AppConstants.Dashboard`. */
  creditType: string;
}
