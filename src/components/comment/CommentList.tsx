import { observer } from 'mobx-react-lite';
import { useState } from 'react';
