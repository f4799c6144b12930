type Maybe<T> = T | null;

/** The signed-in user as the server answers at sign-in; empty while nobody is signed in. */
export type Me = {
  id?: string | number;
  account?: Maybe<string>;
  token?: Maybe<string>;
  avatar?: Maybe<string>;
  name?: Maybe<string>;
  gold?: Maybe<number>;
  ticket?: Maybe<number>;
  gender?: Maybe<number>;
  is_admin?: Maybe<boolean>;
  verified_at?: Maybe<string>;
  auto_uuid_user?: Maybe<boolean>;
  auto_phone_user?: Maybe<boolean>;
  /** Put there by the registration: this user has only just joined. */
  isNewUser?: boolean;
  next_level_exp?: Maybe<number>;
  exchange_rate?: Maybe<number>;
  wallet?: Maybe<{
    id: string | number;
    real_name?: Maybe<string>;
    pay_account?: Maybe<string>;
    pay_info_change_count?: Maybe<number>;
    today_withdraw_amount?: Maybe<number>;
    total_withdraw_amount?: Maybe<number>;
  }>;
  level?: Maybe<{
    id: string | number;
    name?: Maybe<string>;
    ticket_max?: Maybe<number>;
    level?: Maybe<number>;
    exp?: Maybe<number>;
  }>;
  profile?: Maybe<{
    id?: string | number;
    introduction?: Maybe<string>;
    birthday?: Maybe<string>;
    age?: Maybe<string | number>;
    total_contributes?: Maybe<number>;
  }>;
};
