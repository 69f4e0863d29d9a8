/** The messenger and help-centre articles. */
export interface HelpCentre {
  setUserHash(hash?: string): Promise<void>;
  loginUser(attributes: { userId: string }): Promise<void>;
  loginUnidentified(): Promise<void>;
  logout(): Promise<void>;
  showMessenger(): Promise<void>;
  showHelpCenter(): Promise<void>;
  showArticle(id: string): Promise<void>;
}
